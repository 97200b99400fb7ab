namespace Playhouse.Games.MagicSchool;

/// <summary>Lets what hangs from hats swing with the head that wears them.</summary>
public abstract class RotatableHats : Component
{
    /// <summary>0 leans left, 0.5 hangs straight, 1 leans right.</summary>
    public static readonly NameId Inclination = "Inclination";

    internal Transform _head = null!;

    /// <summary>The head's turns, in degrees, that count as 0 and as 1.</summary>
    internal Vector2 _minMaxHeadRotation;

    /// <summary>The share of its way that a hat goes in each frame.</summary>
    internal float _animationUpdateSpeed = 0.5f;
    internal Animator[] _hatAnimators = [];

    public float interpolationCoefficient01 { get; private set; }

    protected override void OnFrame()
    {
        var (min, max) = (_minMaxHeadRotation.X, _minMaxHeadRotation.Y);
        interpolationCoefficient01 = (Calc.AngleBetween(0, _head.Angles.Z) - min) / (max - min);
        foreach (var hat in _hatAnimators)
            if (hat.SceneObject.ActiveInTree)
                hat.Set(Inclination, Calc.Lerp(hat.GetFloat(Inclination), interpolationCoefficient01, _animationUpdateSpeed));
    }
}

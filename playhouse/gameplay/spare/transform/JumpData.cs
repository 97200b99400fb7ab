namespace Playhouse.Gameplay;

/// <summary>A jump whose height and time grow with its distance.</summary>
public class JumpData : Asset
{
    internal int _jumpCount = 1;

    /// <summary>The distance at which <see cref="_power"/> and <see cref="_duration"/> are as given.</summary>
    internal float _referenceDistance = 10;

    /// <summary>A jump that leads less far to the side stays flat.</summary>
    internal float _minDistanceToPower = 3;

    /// <summary>Height of a jump.</summary>
    internal float _power = 5;

    internal float _duration = 1;
    internal Ease _easeType = Ease.Linear;

    public float Power => _power;
    public float Duration => _duration;

    public int GetJumpCount() => _jumpCount;

    public Ease GetEaseType() => _easeType;

    public float GetMultiplier(Vector2 start, Vector2 end) => Vector2.Distance(start, end) / _referenceDistance;

    public float GetDuration(Vector2 start, Vector2 end) => _duration * GetMultiplier(start, end);

    public float GetPower(Vector2 start, Vector2 end) =>
        MathF.Abs(start.X - end.X) < _minDistanceToPower ? 0 : _power * GetMultiplier(start, end);
}

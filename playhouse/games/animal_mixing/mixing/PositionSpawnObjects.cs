using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The column of circles on which parts are offered.</summary>
internal sealed class PositionSpawnObjects : SoleComponent<PositionSpawnObjects>
{
    internal Animator[] animateCircles = [];

    /// <summary>The mark at whose x the column stands.</summary>
    internal Transform point = null!;

    /// <summary>If the column's x is greater than this, the screen is so wide that the column keeps a unit clear of its edge.</summary>
    private const float FarOut = 10;

    protected override void OnWake() => PublishIfFirst();

    protected override void OnStart()
    {
        var x = point.Position.X;
        Transform.Position = (x > FarOut ? x - 1 : x, 0);
    }

    public void StartAnimate()
    {
        foreach (var circle in animateCircles)
        {
            circle.Reset("Hide");
            circle.Play("IdleCircle");
        }
    }

    public void StopAnimate()
    {
        foreach (var circle in animateCircles)
            circle.Set("Hide");
    }

    /// <summary>Hides the circles at once, without a transition.</summary>
    public void HideCircles()
    {
        foreach (var circle in animateCircles)
            circle.Play("Hide", blend: 0);
    }
}

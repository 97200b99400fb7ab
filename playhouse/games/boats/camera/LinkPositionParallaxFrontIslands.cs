namespace Playhouse.Games.Boats;

/// <summary>A near layer that stands where it is seen at its own place when the other one comes by, and rests while it is out of sight.</summary>
public sealed class LinkPositionParallaxFrontIslands : LinkPositionParallax
{
    private bool _canMove = true;

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var renderer in SceneObject.GetAllBelow<Renderer>())
        {
            renderer.Appeared += () => _canMove = true;
            renderer.Disappeared += () => _canMove = false;
        }
    }

    public override void UpdatePosition()
    {
        if (target.Alive() is { } leader && (x || y || _canMove))
            Place((_offset.X * (1 - xValue) + Way(leader).X, _offset.Y + Way(leader).Y, 0));
    }
}

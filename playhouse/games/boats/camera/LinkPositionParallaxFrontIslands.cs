namespace Playhouse.Games.Boats;

/// <summary>Goes a share of its target's way, and is where it was placed when the target comes by there.</summary>
public sealed class LinkPositionParallaxFrontIslands : LinkPositionParallax
{
    /// <summary>It is seen, and moves even if it may follow neither across nor up.</summary>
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
        if (target.Alive() is not { } leader || !(x || y || _canMove))
            return;
        Transform.SetPositionXY(_offset.X * (1 - xValue) + Way(leader).X, _offset.Y + Way(leader).Y);
        UpdateSubscribes();
    }
}

namespace Playhouse.Games.Boats;

/// <summary>Goes a part of the other one's way too, but so that both meet at the place where this stood at first.</summary>
public sealed class LinkPositionParallaxFrontIslands : LinkPositionParallax
{
    /// <summary>It is seen. Then it moves even when it follows neither way.</summary>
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

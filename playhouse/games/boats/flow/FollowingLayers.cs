namespace Playhouse.Games.Boats;

/// <summary>Lets the landscape glide after the row in every frame, also while the row has come to rest already.</summary>
internal sealed class FollowingLayers : Component
{
    private ContentScroller _layers = null!;

    protected override void OnStart() => _layers = Get<ContentScroller>()!;

    protected override void OnLateFrame() => _layers.Move();
}

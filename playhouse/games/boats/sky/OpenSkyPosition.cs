namespace Playhouse.Games.Boats;

/// <summary>Moves the sun or the moon to where an open island doesn't hide it, and back when the island closes.</summary>
internal sealed class OpenSkyPosition : Component
{
    private Transform? _place;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Island.onOpenAction, MakeRoom);
        ListenUntilDisabled(Island.onCloseAction, ComeBack);
    }

    // The island comes near in the same frame, after it has said so.
    protected override void OnLateFrame()
    {
        if (_place.Alive() is { } place)
            Transform.SetPositionXY(place.Position);
    }

    private void MakeRoom() => _place = Island.opened?._skyPosition;

    private void ComeBack()
    {
        _place = null;
        Transform.LocalPosition = Vector3.Zero;
    }
}

using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Puts the photo away, leads from the dressing room to the stage, and from there home.</summary>
public sealed class DressingBackButton : RoomsBackButton
{
    internal PhotoSession _photos = null!;

    internal override bool LeadsToRoom => ScenesManagerDressing.instance!.CurrentSceneName == SceneName.Dressing;

    private protected override bool IsLoading => ScenesManagerDressing.instance is not { IsLoading: false };

    private protected override void LeaveRoom(int screens)
    {
        if (screens > 0)
            return;
        if (_photos.IsShown)
            _photos.PutAway();
        else
            ScenesManagerDressing.instance!.LoadScene(SceneName.Menu);
    }
}

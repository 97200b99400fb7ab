using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Opens the hangar that is tapped, and closes the one before.</summary>
internal sealed class HangarRow : Component
{
    internal ScrollView _row = null!;
    internal SkyView _sky = null!;
    internal AirfieldHangar[] _hangars = [];
    internal VehicleAnnouncer _announcer = null!;

    private const float SlideSeconds = 0.5f;

    /// <summary>Seconds in which the sky turns into that of the plane's world.</summary>
    private const float SkySeconds = 0.8f;

    private AirfieldHangar? _open;

    /// <summary>The one in the middle of the picture.</summary>
    public AirfieldHangar Middle => _hangars[Math.Max(_row.SnappedChild, 0)];

    protected override void OnStart()
    {
        foreach (var hangar in _hangars)
            hangar._item.onItemClick = Choose;
        if (Array.Find(_hangars, static hangar => hangar._model.Name == MoveScrollTarget.lastSelectedObject) is not { } last)
            return;
        TakeOver(last);
        last.OpenAtOnce();
    }

    public void OpenMiddle() => Choose(Middle._item);

    private void Choose(SelectionScrollingPanelItem item)
    {
        var hangar = _hangars[item.platfromIndex];
        // A plane that is being fetched belongs to the world that is set.
        if (hangar == _open || PlaneData.instance is not { IsClick: false })
            return;
        TakeOver(hangar);
        hangar.Open();
        _row.CenterOn(hangar.SceneObject.Rect, SlideSeconds);
        _announcer.Announce(item.platfromIndex);
    }

    private void TakeOver(AirfieldHangar hangar)
    {
        _open?.Close();
        SelectionScrollingPanelItem.Deselect();
        _open = hangar;
        PlaneData.instance!.IslandType = hangar._model.World;
        var (bottom, top) = PlaneWorlds.Of(hangar._model.World).Sky;
        _sky.ColorTo(top, bottom, SkySeconds / 2);
    }
}

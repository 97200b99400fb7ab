using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the one of the corner's two buttons that fits the room: home, or back to the main one.</summary>
internal sealed class RoomCornerButton : Component
{
    private RoomsBackButton _way = null!;
    private SceneObject _home = null!;
    private SceneObject _back = null!;

    /// <param name="frame">What a <see cref="GameFrame"/> has made.</param>
    public static void AddTo(SceneObject frame, RoomsBackButton way)
    {
        var home = frame.GetBelow<HomeButton>()!;
        way._screenController = frame.GetBelow<ScreenController>()!;
        way._homeButton = home;
        frame.Add(way);
        frame.Add(new RoomCornerButton
        {
            _way = way,
            _home = home.SceneObject,
            _back = GameFrame.AddBack(frame, way.GoBack).SceneObject,
        });
    }

    protected override void OnFrame() => (_home.Active, _back.Active) = (!_way.LeadsToRoom, _way.LeadsToRoom);
}

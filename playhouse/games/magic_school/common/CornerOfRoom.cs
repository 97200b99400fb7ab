using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the one of the corner's two buttons that fits the room: home, or back to the main one.</summary>
internal sealed class CornerOfRoom : Component
{
    private RoomsBackButton _way = null!;
    private SceneObject _home = null!;
    private SceneObject _back = null!;

    /// <param name="frame">What a <see cref="GameFrame"/> has made.</param>
    public static void AddTo(SceneObject frame, RoomsBackButton way)
    {
        way._screenController = frame.GetBelow<ScreenController>()!;
        frame.Add(way);
        frame.Add(new CornerOfRoom
        {
            _way = way,
            _home = frame.GetBelow<HomeButton>()!.SceneObject,
            _back = GameFrame.AddBack(frame, way.GoBack).SceneObject,
        });
    }

    protected override void OnFrame() => (_home.Active, _back.Active) = (!_way.LeadsToRoom, _way.LeadsToRoom);
}

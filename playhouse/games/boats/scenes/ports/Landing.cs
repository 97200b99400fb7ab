using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using MusicPlayer = Playhouse.Games.Vehicles.MusicPlayer;

namespace Playhouse.Games.Boats;

/// <summary>The end of a trip at a port's quay.</summary>
internal static class Landing
{
    /// <summary>From the quay's end to the middle of the boat that lies at it.</summary>
    private const float Berth = 2.6f;

    /// <summary>Of the line's area, from the quay out to sea.</summary>
    private const float LineWidth = 16;

    /// <summary>From her stern to the quay.</summary>
    private const float BoatLength = 5.2f;

    private static readonly (float X, float Y, float Size, float Delay)[] _fireworks =
    [
        (-17.3f, 5, 1.1f, 0.15f), (-5.6f, 5.4f, 1.1f, 0.3f), (-9.6f, 4.8f, 1, 2.5f), (-13.3f, 5.5f, 1.2f, 0.4f),
        (-8, 6.2f, 1, 1.2f), (-15.5f, 3.6f, 0.8f, 1.4f),
    ];

    public static void AddTo(SceneObject root, SceneObject quay)
    {
        var edge = Quay.Middle - Quay.Half;
        root.Add("Quay wall", at: (edge + 0.5f, 0), PortAssembly.Wall(1));
        AddFireworks(root);
        var finish = new Finish
        {
            _boatPosition = root.Add("Berth", at: (edge - Berth, 0)).Transform,
            _heroPosition = root.Add("Hero's place", at: (Quay.Middle, PortAssembly.WaterLine + Quay.Height)).Transform,
            _cameraPosition = root.Add("Camera's way").Transform,
            _view = root.Add("View", at: ((edge - BoatLength + Quay.Middle + Quay.Half) / 2 + 0.1f, 2.6f)).Transform,
            _viewSize = 1.1f,
            _boatMoveCurve = Curve.Through((0, 0), (0.5f, 0.75f), (1, 1)),
            _chest = root.Add("Chest").Add(new StickerChest()),
        };
        finish._onFinish.Add(quay.Get<Welcome>()!.Cheer);
        finish._onFinish.Add(Celebrate);
        root.Add("Finish line", at: (edge - LineWidth / 2, 0), PortAssembly.Wall(LineWidth, isTrigger: true), finish);
    }

    private static void Celebrate()
    {
        MusicPlayer.Instance.SwitchToExternalMusic(Content.Sound("boats/boats-finish"), volumeFadeDuration: 0.5f);
        Scenes.Find<Narrator>()?.Say(Content.Sound("boats/say-port-reached"));
    }

    /// <summary>Above the boat and the heads of all who stand on the quay. Most of them burst when the photo is taken.</summary>
    private static void AddFireworks(SceneObject root)
    {
        SceneObject[] fireworks =
        [
            .. _fireworks.Select((firework, i) => root.Add(Fireworks.MakeLasting(
                Bursts.PartyColors[i], firework.Delay, at: (firework.X, firework.Y), firework.Size, SeaOrders.Town))),
        ];
        root.Add("Fireworks", new BoastFinishFireworks { partciles = fireworks });
    }
}

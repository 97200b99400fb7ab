using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using MusicPlayer = Playhouse.Games.Vehicles.MusicPlayer;

namespace Playhouse.Games.Boats;

/// <summary>The end of a trip at a port's quay.</summary>
internal static class Landing
{
    /// <summary>The distance from the quay's end to the middle of the boat that lies at it.</summary>
    private const float Berth = 2.6f;

    /// <summary>
    /// How far the finish line reaches out to sea from the quay: a boat at its usual speed needs so much to glide to rest.
    /// </summary>
    private const float LineWidth = 21;

    /// <summary>The distance from the boat's stern to the quay.</summary>
    private const float BoatLength = 5.2f;

    /// <summary>
    /// To both sides of the moon. It comes along with the camera, and passes the place of the first one before that bursts. The first three
    /// are open when the photo is taken.
    /// </summary>
    private static readonly (float X, float Y, float Size, float Delay)[] _fireworks =
    [
        (-17.4f, 4.4f, 0.8f, 2.2f), (-9.2f, 5, 0.8f, 0.1f), (-5.6f, 6.4f, 0.6f, 0.25f),
        (-6.9f, 4.6f, 0.7f, 0.7f), (-10.2f, 4.2f, 0.6f, 1.1f),
    ];

    public static void AddTo(SceneObject root, SceneObject quay)
    {
        var edge = Quay.Middle - Quay.Half;
        root.Add("Quay wall", at: (edge + 0.5f, 0), PortBuilder.Wall(1));
        var finish = new Finish
        {
            _boatPosition = root.Add("Berth", at: (edge - Berth, 0)).Transform,
            _heroPosition = root.Add("Hero's place", at: (Quay.Middle, SeaScene.WaterLine + Quay.Height)).Transform,
            _cameraPosition = root.Add("Camera's way").Transform,
            _view = root.Add("View", at: ((edge - BoatLength + Quay.Middle + Quay.Half) / 2 + 0.1f, 2.6f)).Transform,
            _viewSize = 1.1f,
            _boatMoveCurve = new((0, 0), (1, 1)),
            _chest = root.Add("Chest").Add(new StickerChest()),
        };
        finish._onFinish.Add(quay.Get<Welcome>()!.Cheer);
        finish._onFinish.Add(Celebrate);
        root.Add("Finish line", at: (edge - LineWidth / 2, 0), PortBuilder.Wall(LineWidth, isTrigger: true), finish);
    }

    private static void Celebrate()
    {
        MusicPlayer.Instance.SwitchToExternalMusic(Content.Sound("boats/boats-finish"), volumeFadeDuration: 0.5f);
        Scenes.Find<Narrator>()?.Say(Content.Sound("boats/say-port-reached"));
    }

    /// <summary>
    /// Puts fireworks above the boat and the quay. What comes later in the tree, such as a town, is before them in the picture.
    /// </summary>
    public static void AddFireworks(SceneObject root)
    {
        SceneObject[] fireworks =
        [
            .. _fireworks.Select((firework, i) => root.Add(Fireworks.MakeLasting(
                Bursts.PartyColors[i], firework.Delay, at: (firework.X, firework.Y), firework.Size, SeaSortingOrders.Town))),
        ];
        root.Add("Fireworks", new BoastFinishFireworks { partciles = fireworks });
    }
}

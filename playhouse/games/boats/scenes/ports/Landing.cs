namespace Playhouse.Games.Boats;

/// <summary>The end of a trip at a port's quay.</summary>
internal static class Landing
{
    /// <summary>From the quay's end to the middle of the boat that lies at it.</summary>
    private const float Berth = 2.6f;

    /// <summary>Of the line's area, from the quay out to sea.</summary>
    private const float LineWidth = 16;

    public static void AddTo(SceneObject root, SceneObject quay)
    {
        var edge = Quay.Middle - Quay.Half;
        root.Add("Quay wall", at: (edge + 0.5f, 0), PortAssembly.Wall(1));
        root.Add("Fireworks", new BoastFinishFireworks());
        var finish = new Finish
        {
            _boatPosition = root.Add("Berth", at: (edge - Berth, 0)).Transform,
            _heroPosition = root.Add("Hero's place", at: (Quay.Middle, PortAssembly.WaterLine + Quay.Height)).Transform,
            _cameraPosition = root.Add("Camera's way", at: (Quay.Middle, 0)).Transform,
            _boatMoveCurve = Curve.Through((0, 0), (0.5f, 0.75f), (1, 1)),
            _chest = root.Add("Chest").Add(new StickerChest()),
        };
        finish._onFinish.Add(quay.Get<Welcome>()!.Cheer);
        root.Add("Finish line", at: (edge - LineWidth / 2, 0), PortAssembly.Wall(LineWidth, isTrigger: true), finish);
    }
}

using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An island as wide as the picture, only to look at: its layers pass each other as the boat passes it.</summary>
internal static class LargeIsland
{
    /// <summary>Half of the width that is kept free of other things.</summary>
    private const float Room = 13;

    /// <summary>From back to front. What is farther away goes a little along with the camera.</summary>
    private static readonly (string Drawing, float X, float Follows)[] _layers =
        [("big-mountain", 0, 0.028f), ("big-town", 1.7f, 0.012f), ("big-wood", -3.2f, 0), ("big-beach", 0, -0.014f)];

    private static readonly Clip _lives = new("lives", 12,
        Turn("sails", Key.Linear(0, 0), (12, -360)),
        Turn("swing", ToAndFro(12, 5, -16, 16)),
        Turn("head", ToAndFro(12, 3, -4, 5)),
        Turn("flag", ToAndFro(12, 8, -5, 5)),
        Turn("washing", ToAndFro(12, 5, -2, 2)),
        Turn("parasol", ToAndFro(12, 3, -2, 2)),
        Turn("goat", (0, 0), (4, 0), (4.3f, 6), (5.5f, 6), (5.8f, -4), (7, -4), (7.4f, 0)),
        Move("cloud", ToAndFro(12, 1, (-0.4f, 0), (0.5f, 0.05f))),
        Fade("waterfall", ToAndFro(12, 14, 1, 0.86f)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var root = new SceneObject("island-big", new BigIsland(),
            new LinkPositionIsland { x = false, yValue = 1 },
            new ObjectView { disableChildren = true });
        root.Transform.LocalPosition = (0, SeaWater.BackLine);
        var layers = root.Add("Layers", new SortingGroup { Order = SeaSortingOrders.Islands });
        SubIslandWithOffset[] all = [.. _layers.Select(layer => new SubIslandWithOffset(
            layers.Add(Content.Figure(layer.Drawing).LitBySky().Enliven(_lives), at: (layer.X, 0)),
            (layer.Follows, 0), canChangeByX: true, canChangeByY: false))];
        // Goes all the way with the camera, and is in the middle of the island when that is.
        root.Add("Onlooker", new LinkPositionParallaxFrontIslands { target = Camera.Main!.Transform, xValue = 1, yValue = 0 },
            new SubIslands { subIslands = all });
        AddWaterfall(layers.GetBelow<Figure>()!.Part("waterfall"));
        root.Add("Area", new BoxCollider { Size = (2 * Room, 2 * SeaScene.Ceiling), IsTrigger = true }).Tag = ConstantsBoat.islandArea;
        root.KeepFree(Room);
        return root;
    }

    private static void AddWaterfall(SceneObject waterfall)
    {
        var sound = new SoundSource { Clip = Content.Sound("waterfall"), Loops = true, PlayOnEnable = true };
        waterfall.Add("Sound", sound, new AddVolumeOverDistance
        {
            source = sound,
            maxVolumePosition = waterfall.Transform,
            startVolume = 0,
            maxVolume = 0.45f,
            volumeMultiplier = 1.6f,
            targetIsNull = true,
        });
    }
}

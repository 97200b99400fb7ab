/*
 * Builds an island at 0.6 of its drawn size, with a painter on it. Make sets up a root that can be
 * clicked and that names the garage scene, then adds the picture with its looping clip, the
 * painter, and a wide trigger area. The painter's animator ties these together: a boat that enters
 * the area makes it wave, and a touch is set up to make it cheer.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The island near the end of the way that leads to the boathouse, where the boat gets new paint.</summary>
internal static class PaintShop
{
    private const float Size = 0.6f;

    // At its full size, from the middle of its water line.
    private const float HalfWidth = 6.2f;
    private const float Height = 7.2f;

    /// <summary>Half of the width that is kept free of other things.</summary>
    private const float Room = 15;

    private static readonly Vector2 _painter = (-5, 0.75f);

    /// <summary>
    /// The roller is at 0 both at the start and at 8 seconds, so the loop shows no jump.
    /// </summary>
    private static readonly Clip _works = new("works", 8,
        Turn("roller", (0, 0), (2, -25), (4, 0), (6, -25), (8, 0)),
        Turn("boat", ToAndFro(8, 3, -2, 2)),
        Turn("brush-blue", ToAndFro(8, 2, -2, 2)),
        Turn("brush-yellow", ToAndFro(8, 3, 2, -2)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var (click, area) = (new OnObjectClick(), new OnBoatDetected { _boxSizing = true });
        var root = new SceneObject("island-paint",
            new BoxCollider { Size = (2 * HalfWidth, Height), Offset = (0, Height / 2), IsTrigger = true },
            click, new MiniGame { _sceneToLoad = ConstantsBoat.GarageScene },
            new LinkPositionIsland { x = false, yValue = 1 },
            new ObjectView { disableChildren = true, width = -5 })
        { Layer = Layers.Draggables };
        root.Transform.LocalPosition = (0, SeaWater.BackLine);
        root.Transform.Scale = (Size, Size, 1);

        var picture = root.Add(Content.Figure("island-paint").LitAsIsland());
        picture.Add(new SortingGroup { Order = SeaSortingOrders.Islands });
        picture.Add(new ClipPlayer { First = _works });
        var painter = root.Add(Content.Figure("friend-paint"), at: _painter);
        painter.Add(new SortingGroup { Order = SeaSortingOrders.Islands });
        var animator = painter.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "cheer")));
        painter.WithTouchReaction("cheer", "paint-hello");

        // Children shrink with the root, so the height is divided by Size to come out at 2 *
        // Ceiling in the scene. The width is not: 30 here becomes 18 there.
        root.Add("Area", new BoxCollider { Size = (2 * Room, 2 * SeaScene.Ceiling / Size) }, area).Tag = ConstantsBoat.islandArea;
        area._onBoatEnter.Add(() => animator.Set("wave"));
        root.KeepFree(Room);
        return root;
    }
}

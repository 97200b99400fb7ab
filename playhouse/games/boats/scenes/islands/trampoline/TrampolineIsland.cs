/*
 * Builds the circus island and wires its game together. Make first creates the trampoline and the
 * star choir, hands both to PlayIsland with the view, the friend and a loose ball, and then
 * connects them through events. Opening and closing the island switches the stars on and off,
 * while the game's begin and end drive the trampoline controller, the choir and the chick. The
 * choir in turn calms the controller at each new round and sets off the feast at a celebration.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A little circus, where the raccoon jumps on a trampoline to wake the stars.</summary>
internal static class TrampolineIsland
{
    /// <summary>There is much air to jump in.</summary>
    private static readonly IslandView _view = new()
    {
        Ground = 0.6f,
        Camera = (2.1f, 4.4f),
        Size = 6,
        Berth = (8.6f, 0.5f),
        Sky = (8.6f, 8.2f),
        NeedsClearSky = true,
    };

    /// <summary>The ball's place, at the door of the tent. On the trampoline it bounces.</summary>
    private static readonly Vector2 _ball = (-3.9f, 1.3f);
    /// <summary>
    /// Measured from the island's origin, like the ball's place; AddChick converts it to the
    /// trampoline's own coordinates.
    /// </summary>
    private static readonly Vector2 _chickHome = (-5.32f, 0.38f);

    private static readonly Clip _blows = new("blows", 6,
        Turn("flag", ToAndFro(6, 5, -5, 6)),
        Turn("bunting", ToAndFro(6, 3, -1.5f, 1.5f)),
        Lift("jumper", ToAndFro(6, 6, 0, 0.1f)))
    { Loops = true };

    public static SceneObject Make()
    {
        // The trampoline stands at minus WaterLine on the island, so the view's top is raised by
        // WaterLine to name the same height in its coordinates.
        var trampoline = Trampoline.Make(_view.Top + SeaScene.WaterLine, out var pieces);
        var stars = TrampolineStars.Make();
        var root = PlayIsland.Make("island-trampoline",
            view: _view,
            life: _blows,
            landmark: Trampoline.MakeLandmark,
            friend: new IslandFriend("cheer-seal", X: 4.62f, Hello: "seal-hello", Laugh: "seal-laugh") { Above = 0.6f },
            things:
            [
                (stars.SceneObject, Vector2.Zero),
                (trampoline, (0, -SeaScene.WaterLine)),
                (new LooseThing("toy-beach-ball").Make(), _ball),
            ]);
        // Both lookups need the finished objects: the Island component is on the root that
        // PlayIsland has just returned.
        var (island, controller) = (root.Get<Island>()!, trampoline.Get<TrampolineController>()!);
        // The game's pieces are the trampoline's own and one collider for each star. The star
        // lookup relies on TrampolineStars putting the collider on the same object as the
        // JumpStar.
        var game = root.Add(new IslandGame
        {
            _island = island,
            _pieces = [.. pieces, .. stars._stars.Select(static star => star.Get<Collider>()!)],
        });
        // While it is closed, the button that opens it is where they would be.
        stars.SceneObject.Active = false;
        island.onOpen.Add(() => stars.SceneObject.Active = true);
        island.onClose.Add(() => stars.SceneObject.Active = false);
        game._onBegin.Add(controller.ShowIsland);
        game._onEnd.Add(controller.HideIsland);
        game._onEnd.Add(stars.Rest);
        stars._onNextRound.Add(controller.CalmDown);
        trampoline.Add(new TrampolineHintProvider { _trampoline = controller, _stars = stars });
        var chick = AddChick(root, trampoline);
        game._onBegin.Add(chick.Watch);
        game._onEnd.Add(chick.PlayOn);
        stars._onCelebration.Add(chick.Hop);
        AddFeast(root, stars);
        return root;
    }

    /// <summary>It is drawn beside the tent.</summary>
    private static TrampolineChick AddChick(SceneObject root, SceneObject trampoline)
    {
        // The chick is a part of the island's figure, so it can be taken only once PlayIsland has
        // built that figure.
        var chick = root.Child("island-trampoline")!.Get<Figure>()!.Part("chick").InOwnColors();
        chick.SetParent(trampoline, Keep.Local);
        chick.Add(new SortingGroup { Order = Trampoline.JumperOrder });
        // The parent is now the trampoline, which stands at minus WaterLine. Adding WaterLine to
        // the home cancels that, so the chick ends up at 0.38 above the island's origin.
        var moves = chick.Add(new TrampolineChick { _home = _chickHome + (0, SeaScene.WaterLine), _cloth = Trampoline.Cloth });
        chick.Add(new TouchReaction { _reaction = moves.Hop, _sound = Content.Sound("trampoline-chick") });
        return moves;
    }

    /// <summary>Paper flies, and the friend is glad.</summary>
    private static void AddFeast(SceneObject root, StarChoir stars)
    {
        // Called last, because the friend is searched for among what PlayIsland has put below the
        // root. Confetti starts just above the view's top, at the camera's middle.
        var confetti = PlayIsland.AddConfetti(root, at: (_view.Camera.X, _view.Top + 0.3f));
        var friend = root.GetBelow<Islander>(Search.All)!;
        var fanfare = root.Add("Fanfare", new SoundSource { Clip = Content.Sound("trampoline-feast") }).Get<SoundSource>()!;
        stars._onCelebration.Add(confetti.Play);
        stars._onCelebration.Add(friend.Cheer);
        stars._onCelebration.Add(fanfare.Play);
    }
}

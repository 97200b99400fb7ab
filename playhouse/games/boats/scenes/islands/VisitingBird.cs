/*
 * Lets a bird with a load fly over an island for as long as that is open. Make returns an empty
 * piece of sky that knows how to make the bird. Once awake, it listens to the island above it:
 * Come makes a bird when the opening is complete, and Leave destroys it on closing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Flies over its island each time that opens, and lets go of what it carries when it is touched.</summary>
internal sealed class VisitingBird : Component
{
    internal SoundClip? _call;

    /// <summary>Slow enough for a small finger.</summary>
    private const float Speed = 3.5f;

    private static readonly AnimatorMachine _machine = new() { States = ["fly"] };

    private Vector3 _home;
    private IslandBird _places = null!;

    /// <param name="things">It brings one of them.</param>
    public static SceneObject Make(string drawing, string call, Template[] things)
    {
        var bird = new Template(drawing, () => MakeBird(drawing, call, things));
        return new SceneObject($"Sky of {drawing}", new IslandBird { _templates = [bird], Enabled = false },
            new VisitingBird { _call = Content.Sound(call) }, new SortingGroup { Order = SeaOrders.IslandBirds });
    }

    /// <summary>
    /// Needs an Island above it in the scene, so the sky must be part of its island before it
    /// wakes.
    /// </summary>
    protected override void OnWake()
    {
        (_home, _places) = (Transform.LocalPosition, Get<IslandBird>()!);
        var island = SceneObject.GetAbove<Island>()!;
        island.onOpenComplete.Add(Come);
        island.onClose.Add(Leave);
    }

    private void Come()
    {
        Transform.LocalPosition = _home;
        _places.Generate();
        // The bird sets off a moment after it is made. If it is gone by then, nothing happens.
        Delay(() => SceneObject.GetBelow<IslandBirdMove>()?.isFly = true, 0.1f);
    }

    private void Leave()
    {
        foreach (var bird in Transform.Children)
            bird.SceneObject.Destroy();
    }

    /// <summary>
    /// The animator starts disabled and is handed to the bird's movement. A touch plays the call
    /// and lets go of the load.
    /// </summary>
    private static SceneObject MakeBird(string drawing, string call, Template[] things)
    {
        var figure = Content.Figure(drawing);
        var moves = new Animator(_machine) { Enabled = false };
        figure.Add(moves);
        var load = new BirdLoad { _things = things };
        return new SceneObject(drawing, figure, load, new IslandBirdMove { Animators = [moves], movementSpeed = Speed },
            new Tickles { _sound = Content.Sound(call), _answer = load.LetGo });
    }
}

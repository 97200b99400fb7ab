/*
 * Builds a group of three seahorses with two layers of animation. Each has its own animator, which
 * floats, dances or bows, while one more animator on the group carries their places to and fro.
 * The greeting of a boat sets the dance trigger on all three at once, but a touch makes only the
 * touched one bow. The view tells SwimmingObjects when the group comes in or goes out.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Three seahorses on a walk. They dance for a boat that comes by, and bow to a finger.</summary>
internal static class Seahorses
{
    private const float Height = -3.75f;
    private const float Size = 0.95f;
    private const string Voice = "seahorse-neigh";
    private const string Boat = "isBoatTrigger";
    private const string Bows = "Bows";

    /// <summary>
    /// The names serve twice: Make gives them to the places, and the walk clip moves the places by
    /// them. The sizes are multiplied by Size, so the third one is drawn at 0.95 * 0.75 = 0.7125.
    /// </summary>
    private static readonly (string Name, Vector2 At, float Size)[] _family =
        [("first", (1.8f, 0), 1), ("second", (0, 0.1f), 0.9f), ("third", (-1.6f, -0.25f), 0.75f)];

    /// <summary>
    /// Dances and Bows lead back to Floats without a condition, once their clip is over. The boat
    /// trigger is heeded only in Floats, the bow in any state. The dance mirrors the seahorse four
    /// times, an even number, so that it ends at scale 1 as it began.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(Boat), Parameter.Trigger(Bows)],
        States =
        [
            new("Floats", new Clip("floats", 3,
                Lift(Middle, ToAndFro(3, 1, -0.08f, 0.08f)),
                Turn("tail", ToAndFro(3, 2, -7, 7)),
                Turn("fin", ToAndFro(3, 10, -9, 9)),
                Turn("head", ToAndFro(3, 1, -3, 3)),
                Scale("eyes", Blinks.At(2.1f))) { Loops = true, StaggersStart = true }) { Transitions = [new("Dances", Boat)] },
            new("Dances", new Clip("dances", 2.4f,
                Lift(Middle, ToAndFro(2.4f, 4, 0, 0.4f)),
                Scale(Middle,
                    (0, 1, 1), (0.5f, 1, 1), (0.7f, -1, 1), (1.1f, -1, 1), (1.3f, 1, 1), (1.7f, 1, 1), (1.9f, -1, 1), (2.2f, 1, 1)),
                Turn("tail", ToAndFro(2.4f, 4, -16, 16)),
                Turn("head", ToAndFro(2.4f, 4, -8, 10)),
                // The boat may have come back meanwhile.
                Call<SeahorseClickAnimation>(2.35f, static seahorse => seahorse.ResetBoatTrigger()))) { Transitions = [new("Floats")] },
            new(Bows, new Clip("bows", 1.3f,
                Turn("head", (0, 0), (0.2f, 14), (0.5f, -28), (0.8f, -28), (1.2f, 0)),
                Turn(Middle, (0, 0), (0.2f, 9), (0.5f, -22), (0.8f, -22), (1.2f, 0)),
                Stretch(Middle, (0, 1), (0.1f, 0.9f), (0.25f, 1.08f), (0.5f, 1)),
                Turn("tail", (0, 0), (0.5f, 26), (0.8f, 26), (1.2f, 0)),
                Scale("eyes", (0, 1, 1), (0.45f, 1, 1), (0.5f, 1, 0.1f), (0.85f, 1, 0.1f), (0.95f, 1, 1))))
            {
                Transitions = [new("Floats")],
            },
        ],
        FromAny = [new(Bows, Bows)],
    };

    /// <summary>One behind the other, to and fro.</summary>
    private static readonly Clip _walk = new("walk", 16,
        [.. _family.Select((seahorse, i) => Move(seahorse.Name, ToAndFro(16, 1, (-0.8f, 0), (0.8f, 0.15f - 0.15f * i))))])
    { Loops = true };

    public static Template AsTemplate() => new("Seahorses", Make);

    private static SceneObject Make()
    {
        var group = new SceneObject("Seahorses");
        group.Transform.LocalPosition = (0, Height);
        var animators = Array.ConvertAll(_family, one =>
        {
            // The walk moves this place, and the clips of the seahorse move what lies in it, so
            // neither overwrites the other.
            var place = group.Add(one.Name, at: one.At);
            var animator = DeepAnimal.AddTo(place, Vector2.Zero, Content.Figure("seahorse", Size * one.Size), _machine, Voice,
                static seahorse => seahorse.Set(Bows));
            // The dance clip calls ResetBoatTrigger on this component, so it sits on the object of
            // the animator.
            animator.SceneObject.Add(new SeahorseClickAnimation());
            return animator;
        });
        var walk = group.Add(new Animator(new AnimatorMachine { States = [new("Walks", _walk)] }) { KeepsState = true });
        var swimmers = new SwimmingObjects { _isPosition = true, _animator = walk };
        var view = new ObjectView { disableChildren = true, disableAnimator = true, width = -7 };
        view.CallWhenIn.Add(swimmers.CallIn);
        view.CallWhenOut.Add(swimmers.CallOut);
        DeepAnimal.AddGreeting(group, new BoxCollider { Size = (5, 3), Offset = (0, 1.5f) }, Voice,
            () => Array.ForEach(animators, static seahorse => seahorse.Set(Boat)));
        group.Add(view);
        group.Add(swimmers);
        group.Add(new OverlappingObjects { _type = OverlappingObjects.Type.Seahorse });
        return group;
    }
}

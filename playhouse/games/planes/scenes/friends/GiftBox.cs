/*
 * Builds a gift box that shivers when the plane is near and bursts open when it is hit. A hit
 * calls `Wrapping.Open`, whose `_opened` event plays the sound and cheers the pilot. The "Opens"
 * clip then calls back into `GiftToyOpen`: at 0.1 seconds to show confetti and one kind of toy, at
 * 3.4 to put the box away. Switching the box off resets its place and speed, and the root switches
 * it on again when it is itself enabled.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A big box that can hardly wait to be opened.</summary>
internal static class GiftBox
{
    private const string IsNear = "IsNear";
    private const int Together = 4;

    /// <summary>The size of the area in which it feels the plane come.</summary>
    private static readonly Vector2 _near = (14, 6);

    /// <summary>
    /// "Rest" and "Shivers" swap by the `IsNear` flag, "Wobbles" falls back to "Rest" by itself,
    /// and "Opens" has no way out and holds its last pose. The two triggers work from any state, so
    /// a box can open in the midst of shivering.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Opens"), Parameter.Trigger("Wobbles"), Parameter.Bool(IsNear)],
        States =
        [
            new("Rest", Rest(4, Bobs(4, 0.12f), Sways(Middle, 4, 4), Sways("bow", 2, 5), Turn("lid", ToAndFro(4, 2, 0, -4))))
            {
                Transitions = [new("Shivers", IsNear)],
            },
            new("Shivers", new Clip("shivers", 2,
                Call(0, static () => Content.Sound("gift-wobbles").PlayOnce()),
                Turn(Middle, ToAndFro(2, 12, -5, 5)), Turn("lid", ToAndFro(2, 12, 0, -16)), Turn("bow", ToAndFro(2, 10, -14, 14)))
            { Loops = true })
            {
                Transitions = [new("Rest", $"!{IsNear}")],
            },
            new("Wobbles", new Clip("wobbles", 1, Shakes(Middle, 12), Shakes("bow", 20))) { Transitions = [new("Rest")] },
            new("Opens", new Clip("opens", 3.4f,
            [
                Scale(Middle, (0, 1.15f, 0.75f), (0.12f, 0.9f, 1.2f), (0.3f, 1.08f, 0.94f), (0.45f, 1)),
                Move("lid", (0.05f, 0, 0), (0.4f, -1.2f, 3), (1.3f, -6, 12)),
                Turn("lid", (0.05f, 0), (1.3f, 400)),
                Lift(Middle, (1.5f, 0), (1.7f, -0.2f), (3.4f, 14)),
                Turn(Middle, (1.5f, 0), (1.9f, 6), (2.4f, -6), (3, 5)),
                Call<GiftToyOpen>(0.1f, static gift => gift.ShowGift()),
                Call<GiftToyOpen>(3.4f, static gift => gift.DisableThisObject()),
                .. Enumerable.Range(0, Together).SelectMany(Rises),
            ]) { StaysAtEnd = true }),
        ],
        FromAny = [new("Opens", "Opens"), new("Wobbles", "Wobbles")],
    };

    /// <summary>What may be in the box. One kind comes out at a time.</summary>
    private static readonly Func<int, SceneObject>[] _toys = [PartyBalloons.MakeOne, MakeSparrow];

    public static Encounter Friend => new("meet-gift", Make) { Folder = PilotPresents.Folder };

    private static SceneObject Make()
    {
        // The wide area sits on the root and not on the box, so it doesn't shift when the plane
        // pushes the box along.
        var box = MakeBox();
        var near = new SetBoolTrigger { _animator = box.Get<Animator>()!, _parameter = IsNear };
        // Has to sit on the root: a box that is switched off can't hear an event that would switch
        // it on.
        var returns = new EnableEventDispatcher();
        returns._enabled.Add(() => box.Active = true);
        return new SceneObject("Gift", returns, box, new BoxCollider { Size = _near, IsTrigger = true }, near,
            new OnPlaneStay
            {
                _onPlaneStay = new SceneEvent(() => near.SetBool(true)),
                _onPlaneExit = new SceneEvent(() => near.SetBool(false)),
            })
        { Layer = Layers.SkyLife };
    }

    private static SceneObject MakeBox()
    {
        var box = Content.Figure("gift-box");
        box.Steers();
        box.Add(new SortingGroup { Order = SkyThing.Behind });
        box.Add(new BoxCollider { Size = (2.3f, 1.8f), Offset = (0, 0.9f), Bounciness = 0.4f });
        // Without gravity the box hangs in the air, drag slows it after a push, and the frozen
        // rotation leaves all tilting to the clips.
        var body = box.Add(new Body { GravityFactor = 0, Mass = 0.4f, Drag = 1.4f, Frozen = BodyAxes.Rotation });
        var wrapping = box.Add(new Wrapping { _animator = box.Add(new Animator(_machine)) });
        wrapping._opened.Add(static () =>
        {
            Content.Sound("gift-opens").PlayOnce();
            PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Happy);
        });
        // The plane pushes it along, far from where it was.
        wrapping._opened.Add(() => KeepGoing(true));
        // Otherwise the box would come back where the plane had pushed it, still drifting.
        box.Add(new DisableEventDispatcher())._disabled.Add(() =>
        {
            (box.Transform.LocalPosition, body.Velocity) = (Vector3.Zero, Vector2.Zero);
            KeepGoing(false);
        });
        box.Add(new OnPlaneHit { _onPlaneHit = new SceneEvent(wrapping.Open), _hitDelay = true });
        var toys = AddToys(box.Get<Figure>()!.Part("inside"));
        var confetti = Scraps.Make("confetti", Bursts.PartyColors);
        box.Add("Confetti", at: (0, 1.5f), confetti);
        // The random start lies one step before the first kind shown. With two kinds, a start of 1
        // gives (1 + 1) % 2 = 0, the balloons, then 1, the sparrows, and so on in turn.
        var next = Chance.Range(0, toys.Length);
        box.Add(new GiftToyOpen { _onGiftOpen = new SceneEvent(wrapping.Open), _onShowGift = new SceneEvent(confetti.Play, ShowNext) });
        return box;

        // Looks upward at each call, since the box has no parent yet while `MakeBox` runs. With no
        // `SpawnedObjectBase` above it, nothing happens.
        void KeepGoing(bool isNeeded) => box.GetAbove<SpawnedObjectBase>()?.PauseAway = isNeeded;

        void ShowNext()
        {
            next = (next + 1) % toys.Length;
            foreach (var (i, kind) in toys.Index())
                kind.Active = i == next;
        }
    }

    /// <summary>It has no string: it takes the box by its rim.</summary>
    private static SceneObject MakeSparrow(int number)
    {
        // Odd sparrows hang 0.7 lower in their holder, and `Rises` lifts odd holders 0.7 higher.
        // The two cancel out: 2.1 - 1.15 and 2.8 - 1.85 both give 0.95, so all of them end level
        // at the rim.
        var sparrow = new SceneObject($"Sparrow {number}");
        sparrow.Add(Swarm.MakeSparrow(), at: (0, -1.15f - number % 2 * 0.7f)).Transform.Scale = (1.4f, 1.4f, 1);
        return sparrow;
    }

    /// <returns>What holds those of each kind.</returns>
    private static SceneObject[] AddToys(SceneObject inside)
    {
        var kinds = new SceneObject[_toys.Length];
        for (var kind = 0; kind < kinds.Length; kind++)
        {
            // The kinds start hidden, and `ShowNext` turns on one of them. Toys are named by
            // number first, so that "Toy 2*" in `Rises` moves number 2 of each kind. With more
            // than ten toys, "Toy 1*" would catch number 10 as well.
            kinds[kind] = inside.Add($"Toys {kind}", at: (0, 0.6f));
            kinds[kind].Active = false;
            for (var i = 0; i < Together; i++)
                kinds[kind].Add($"Toy {i} of {kind}", _toys[kind](i));
        }
        return kinds;
    }

    /// <summary>Lets a toy rise out of the box, one after the other, until it has hold of the box.</summary>
    private static ClipItem[] Rises(int toy)
    {
        // The four start at 0.1, 0.24, 0.38 and 0.52 seconds and spread to -1.65, -0.55, 0.55 and
        // 1.65. The last arrives at 1.42, just before the box begins to move at 1.5; more toys or
        // longer gaps would need a later lift.
        var at = 0.1f + toy * 0.14f;
        var aside = (toy - (Together - 1) / 2f) * 1.1f;
        return
        [
            Move($"Toy {toy}*", (at, 0, 0), (at + 0.4f, aside * 0.5f, 2.4f), (at + 0.9f, aside, 2.1f + toy % 2 * 0.7f)),
            Scale($"Toy {toy}*", (at, 0), (at + 0.35f, 1)),
        ];
    }
}

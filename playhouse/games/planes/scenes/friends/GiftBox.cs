using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyMoves;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A big box that can hardly wait to be opened.</summary>
internal static class GiftBox
{
    private const string IsNear = "IsNear";
    private const int Balloons = 4;

    /// <summary>In which it feels the plane come.</summary>
    private static readonly Vector2 _near = (14, 6);

    private static readonly AnimatorMachine _moves = new()
    {
        Parameters = [Parameter.Trigger("Opens"), Parameter.Trigger("Wobbles"), Parameter.Bool(IsNear)],
        States =
        [
            new("Rest", Rest(4, Bobs(4, 0.12f), Sways(Middle, 4, 4), Sways("bow", 2, 5), Turn("lid", ToAndFro(4, 2, 0, -4))))
            {
                Transitions = [new("Shivers", IsNear)],
            },
            new("Shivers", new Clip("shivers", 0.5f,
                Turn(Middle, ToAndFro(0.5f, 3, -5, 5)), Turn("lid", ToAndFro(0.5f, 3, 0, -16)), Sways("bow", 0.5f, 14)) { Loops = true })
            {
                Transitions = [new("Rest", $"!{IsNear}")],
            },
            new("Wobbles", new Clip("wobbles", 1, Shakes(Middle, 12), Shakes("bow", 20))) { Transitions = [new("Rest")] },
            new("Opens", new Clip("opens", 6,
            [
                Scale(Middle, (0, 1.15f, 0.75f), (0.12f, 0.9f, 1.2f), (0.3f, 1.08f, 0.94f), (0.45f, 1)),
                Turn("lid", (0, 0), (0.1f, 0), (0.3f, -130), (0.5f, -105), (0.65f, -115), (0.8f, -110)),
                Call<GiftToyOpen>(0.1f, static gift => gift.ShowGift()),
                .. Enumerable.Range(0, Balloons).SelectMany(Rises),
            ]) { Stays = true }),
        ],
        FromAny = [new("Opens", "Opens"), new("Wobbles", "Wobbles")],
    };

    public static Encounter Friend => new("meet-gift", Make) { Folder = Presents.Folder };

    /// <summary>Out of the box, one after the other, and up out of the picture.</summary>
    private static ClipItem[] Rises(int balloon)
    {
        var at = 0.1f + balloon * 0.16f;
        var aside = (balloon - (Balloons - 1) / 2f) * 1.1f;
        return
        [
            Move($"Toy {balloon}", (at, 0, 0), (at + 0.4f, aside * 0.5f, 2.2f), (at + 1.2f, aside, 3), (6, aside * 1.6f, 12)),
            Scale($"Toy {balloon}", (at, 0), (at + 0.35f, 1)),
        ];
    }

    private static SceneObject Make()
    {
        var box = Content.Figure("gift-box");
        box.Steers();
        box.Add(new SortingGroup { Order = SkyThing.Behind });
        box.Add(new BoxCollider { Size = (2.3f, 1.8f), Offset = (0, 0.9f), Bounciness = 0.4f });
        box.Add(new Body { GravityFactor = 0, Mass = 0.4f, Drag = 1.4f, Frozen = BodyAxes.Rotation });
        var animator = box.Add(new Animator(_moves));
        var wrapping = box.Add(new Wrapping { _animator = animator });
        box.Add(new OnPlaneHit { _onPlaneHit = new SceneEvent(wrapping.Open), _hitDelay = true });
        var inside = box.Get<Figure>()!.Part("inside");
        var toys = new SceneObject[Balloons];
        for (var i = 0; i < Balloons; i++)
        {
            toys[i] = inside.Add($"Toy {i}", at: (0, 0.6f), PartyBalloons.MakeOne(i));
            toys[i].Active = false;
        }
        var confetti = Scraps.Make("confetti", Bursts.PartyColors);
        box.Add("Confetti", at: (0, 1.5f), confetti);
        box.Add(new GiftToyOpen
        {
            _onGiftOpen = new SceneEvent(wrapping.Open),
            _onShowGift = new SceneEvent(confetti.Play, () =>
            {
                foreach (var toy in toys)
                    toy.Active = true;
            }),
        });
        wrapping._opened.Add(static () => Content.Sound("gift-opens").PlayOnce());
        var near = new SetBoolTrigger { _animator = animator, _parameter = IsNear };
        return new SceneObject("Gift", box, new BoxCollider { Size = _near, IsTrigger = true }, near, new OnPlaneStay
        {
            _onPlaneStay = new SceneEvent(() => near.SetBool(true)),
            _onPlaneExit = new SceneEvent(() => near.SetBool(false)),
        })
        { Layer = Layers.SkyLife };
    }
}

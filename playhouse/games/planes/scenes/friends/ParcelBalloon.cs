/*
 * Builds an encounter with a parcel under a balloon that bursts open and leaves a present. A
 * plane's arrival and a touch both call the wrapping's Open. When the wrapping raises _opened, the
 * handler starts sound and confetti, has the present pick its thing and then lets it appear.
 * Parcel and present hang side by side below one home object, so the present doesn't shrink or fly
 * off with the wrapping.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A parcel that hangs from a balloon. What is in it is for the pilot.</summary>
internal static class ParcelBalloon
{
    private const float Size = 1.15f;

    /// <summary>
    /// Opening shrinks the parcel to nothing in 0.15 seconds while the balloon rises 15 units in
    /// three; StaysAtEnd keeps it so, where a wobble goes back to Rest.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Opens"), Parameter.Trigger("Wobbles")],
        States =
        [
            new("Rest", Rest(4, Bobs(4, 0.14f), Sways(Middle, 4, 3), Sways("parcel", 2, 9), Sways("balloon", 4, 4, 0.3f))),
            new("Wobbles", new Clip("wobbles", 1, Shakes("parcel", 30), Squeezes("balloon"))) { Transitions = [new("Rest")] },
            new("Opens", new Clip("opens", 3,
                Scale("parcel", (0, 1), (0.07f, 1.3f, 0.8f), (0.15f, 0)),
                Lift("balloon", (0, 0), (0.2f, 0.3f), (3, 15)),
                Turn("balloon", (0, 0), (0.3f, 12), (0.8f, -10), (1.4f, 9), (2, -6), (3, 0)),
                Stretch("balloon", (0, 0.85f), (0.2f, 1.15f), (0.5f, 1))) { StaysAtEnd = true }),
        ],
        FromAny = [new("Opens", "Opens"), new("Wobbles", "Wobbles")],
    };

    public static Encounter Friend => new("meet-present", Make) { Folder = PilotPresents.Folder };

    private static SceneObject Make()
    {
        var parcel = SkyThing.Make("parcel-balloon", (2.2f, 3.8f), _machine, Size);
        var wrapping = parcel.Add(new Wrapping { _animator = parcel.GetBelow<Animator>(Search.All)! });
        parcel.Add(new OnPlaneDetected { _onPlaneEnter = new SceneEvent(wrapping.Open) });
        parcel.Add(new TouchGesture { Touched = new SceneEvent(wrapping.Open) });
        var present = PilotPresents.Make(parcel.Add(new HeroObjectAnimation()));
        var scraps = Scraps.Make("confetti", Color.Parse("#e0ae78"), Color.Parse("#f2645a"));
        wrapping._opened.Add(() =>
        {
            Content.Sound("present-appears").PlayOnce();
            scraps.Play();
            // The things of a present start inactive, so one has to be picked before Appear shows
            // it.
            present.Get<PresentRandomTemplate>()!.SelectRandomPresent();
            present.Get<PresentContent>()!.Appear();
        });
        var home = new SceneObject("Parcel", parcel);
        home.Add(present, at: (0, -1.3f));
        home.Add("Scraps", at: (0, -1.3f), scraps);
        return home;
    }
}

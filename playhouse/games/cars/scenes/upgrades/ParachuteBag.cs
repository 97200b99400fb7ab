/*
 * Builds a bag with a hidden canopy, and the machine that opens and shuts it. The flag "isStop"
 * leads from Packed through Opens to Open, and its end leads through Closes back to Packed. Make
 * hands the animator to Parachute.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A bag from which a parachute opens behind the car.</summary>
internal static class ParachuteBag
{
    /// <summary>
    /// The object's name and the clips' target at once, so the two must agree.
    /// </summary>
    private const string Canopy = "Canopy";
    private const float Size = 1.25f;

    /// <summary>
    /// Every state but Packed holds this item, since Make leaves the canopy inactive.
    /// </summary>
    private static readonly ClipItem _isSeen = Clip.Switch(Canopy, (0, true));

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("isStop")],
        States =
        [
            new("Packed", new Clip("packed", 1)) { Transitions = [new("Opens", "isStop") { Blend = 0 }] },
            new("Opens", new Clip("opens", 0.4f, _isSeen,
                Clip.Scale(Canopy, (0, 0.2f), (0.25f, 1.08f), (0.4f, 1)),
                Clip.Call<Sound>(0, static sound => sound.PlaySoundClip(0)))) { Transitions = [new("Open")] },
            new("Open", new Clip("open", 1.2f, _isSeen, Clip.Turn(Canopy, Clip.ToAndFro(1.2f, 1, -4, 4))) { Loops = true })
            {
                // Opens doesn't look at the flag, so even after a very short stop the canopy
                // unfolds for its 0.4 seconds before it can close.
                Transitions = [new("Closes", "!isStop")],
            },
            new("Closes", new Clip("closes", 0.3f, _isSeen, Clip.Scale(Canopy, (0, 1), (0.3f, 0.1f))))
            {
                Transitions = [new("Packed") { Blend = 0 }],
            },
        ],
    };

    public static SceneObject Make(string drawing)
    {
        var upgrade = Content.Figure(drawing);
        var canopy = upgrade.Get<Figure>()!.Part("open").Add(Canopy, Content.Figure("cars/parachute-canopy", Size));
        canopy.Active = false;
        upgrade.Add(new Sound { clips = [Content.Sound("cars/canopy-open")] });
        upgrade.Add(new Parachute { animator = upgrade.Add(new Animator(_machine)) });
        return upgrade;
    }
}

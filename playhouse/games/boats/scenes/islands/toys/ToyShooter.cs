using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that throws a toy into the air whenever it is touched.</summary>
internal static class ToyShooter
{
    private const string Open = "Open";

    /// <summary>How fast the next toy may follow.</summary>
    private const float NextSeconds = 0.5f;

    public static AnimatorMachine Machine(Clip waits, Clip shoots) => new()
    {
        Parameters = [Parameter.Bool(Open)],
        States =
        [
            new(waits.Name, waits) { Transitions = [new(shoots.Name, Open) { Blend = 0.05f }] },
            new(shoots.Name, shoots) { Transitions = [new(waits.Name)] },
        ],
    };

    /// <summary>What the clip that shoots needs besides its movements.</summary>
    /// <param name="time">When the toy comes.</param>
    public static ClipItem[] Shot(float time) =>
    [
        Clip.Call<GiftToyOpen>(time, static toy =>
        {
            if (Island.opened != null)
                toy.ShowGift();
        }),
        Clip.Call<Animator>(time + NextSeconds, static moves => moves.Set(Open, false)),
    ];

    /// <param name="mouth">Where the toys come out.</param>
    /// <param name="sound">Answers the finger.</param>
    public static SceneObject Make(string drawing, AnimatorMachine machine, Vector2 mouth, string sound, Template[] toys)
    {
        var toy = IslandProp.Make(drawing, "front");
        var moves = new AnimatorIO();
        toy.Add(new Animator(machine));
        toy.Add(moves);
        toy.Add(new GiftToyOpen
        {
            _templates = toys,
            __giftShootForce = 90,
            _spread = 25,
            _mouth = mouth,
        });
        toy.Add(new TouchReaction { _sound = Content.Sound(sound), _reaction = () => moves.SetBool(Open) });
        return toy;
    }
}

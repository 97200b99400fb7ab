namespace Playhouse.Gameplay;

/// <summary>Balloons that rise through the picture again and again, and can be popped.</summary>
public static class Balloons
{
    /// <summary>Balloons begin this far below the middle, and end as far above it.</summary>
    private const float OutOfSight = 7.5f;

    /// <summary>Colors of the balloons' shaded sides. None is blue or mint, which would be lost in sky and sea.</summary>
    private static readonly Color[] _colors = Array.ConvertAll(["#f5423c", "#ffbe14", "#ff5c9a", "#9a5cf0", "#ff8220"], Color.Parse);

    private static readonly Clip _sway = new("sway", 2.6f, Clip.Turn(Clip.Middle, (0, -7), (1.3f, 7), (2.6f, -7)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _pop = new("pop", 0.35f,
        Clip.Call<BalloonPop>(0, balloon => balloon.PlaySound()),
        Clip.Show("skin", (0.04f, "burst")),
        Clip.Scale(Clip.Middle, (0, 1.1f), (0.3f, 1.7f), (0.35f, 0)),
        Clip.Fade(Clip.Middle, (0.1f, 1), (0.3f, 0)),
        Clip.Call<BalloonPop>(0.35f, balloon => balloon._popped.Raise()))
    { StaysAtEnd = true, SkipsBlend = true };

    private static readonly AnimatorMachine _balloon = new()
    {
        Parameters = [Parameter.Bool("Boom")],
        States = [new("balloonRestart", _sway) { Transitions = [new("Boom", "Boom") { Blend = 0 }] }, new("Boom", _pop)],
    };

    /// <param name="seconds">How long a balloon takes from the bottom to the top.</param>
    /// <param name="lanes">The x of each balloon; they set out in this order.</param>
    public static SceneObject Make(float seconds, params float[] lanes)
    {
        var bunch = new SceneObject("Balloons");
        var balloons = lanes.Select((x, i) =>
            bunch.Add($"Lane {i}", at: (x, -OutOfSight)).Add(Make(_colors[i % _colors.Length])).Get<Animator>()!).ToArray();

        // Each has a layer that lets it wait for its turn, and then rise for ever.
        var rises = lanes.Select((_, i) => new MachineLayer($"Lane {i}",
            new MachineState($"Wait {i}", new Clip("wait", seconds * i / lanes.Length)) { Transitions = [new($"Rise {i}") { Blend = 0 }] },
            new MachineState($"Rise {i}", Rise(i, seconds))));
        bunch.Add(new BalloonsController
        {
            _mainAnimator = bunch.Add(new Animator(new AnimatorMachine { States = [new("Still", Movements.Still)], Above = [.. rises] })),
            _balloonsAnimatorRebinds = [.. balloons.Select(balloon => new BalloonsAnimatorRebind(balloon))],
        });
        return bunch;
    }

    /// <summary>One that sways where it is, and pops when it is touched.</summary>
    public static SceneObject Make(Color color)
    {
        var balloon = Content.Figure("toy-balloon");
        Paint(balloon, color);
        balloon.Add(new CircleCollider { Radius = 1 });
        balloon.Add(new BalloonPop { _mainSource = balloon.AddSound("balloon-pop") });
        balloon.Add(new Animator(_balloon));
        return balloon;
    }

    /// <param name="color">The color of its shaded side.</param>
    public static void Paint(SceneObject balloon, Color color)
    {
        foreach (var picture in balloon.Find("balloon")!.GetAllBelow<SpriteRenderer>(Search.All))
            picture.Color = picture.SceneObject.Name == "shine" ? Color.White : color;
    }

    private static Clip Rise(int lane, float seconds) => new("rise", seconds,
        Clip.Lift($"Lane {lane}", Key.Linear(0, 0), Key.Linear(seconds, 2 * OutOfSight)),
        Clip.Call<BalloonsController>(0.01f, balloons => balloons.RebindBalloonsById(lane)))
    { Loops = true };
}

namespace Playhouse.Games.Cars;

/// <summary>A car blinks, less often while it races, and the wind leans its driver back and flutters its scarf.</summary>
internal static class CarFaceAnimations
{
    private static readonly Clip _calm = new("calm", 3.6f, [.. Blinks(1.4f, 3.2f)]) { Loops = true, StaggersStart = true };
    private static readonly ClipItem _flutter = Clip.Turn("scarf", Clip.ToAndFro(5, 8, -10, 10));
    private static readonly Clip _thrilled = new("thrilled", 5, [.. Blinks(4.4f), _flutter]) { Loops = true };
    private static readonly Clip _wind = new("wind", 1, Clip.Turn(ConstantsCars.Hero, (0, 0), (1, 7)));

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Float("Velocity"), Parameter.Bool("IsMoving")],
        States =
        [
            new("Calm", _calm) { Transitions = [new("Thrilled", "IsMoving")] },
            new("Thrilled", _thrilled) { Transitions = [new("Calm", "!IsMoving")] },
        ],
        Above = [Wind],
    };

    /// <summary>Leans the driver back, the more the greater the "Velocity" is.</summary>
    public static MachineLayer Wind => new("Wind", new MachineState("Wind", _wind) { TimeParameter = "Velocity" });

    /// <summary>Some cars have lids, others another pair of eyes.</summary>
    public static IEnumerable<ClipItem> Blinks(params float[] times)
    {
        (float, string?)[] keys = [.. times.SelectMany(time => ((float, string?)[])[(time, "closed"), (time + 0.14f, null)])];
        return [Clip.Show("lids", keys), Clip.Show("eyes", keys)];
    }
}

using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

public sealed class OpenSeaTests : GameTests
{
    [Theory]
    [InlineData("Sailboat")]
    [InlineData("PirateShip")]
    [InlineData("Bathtub")]
    [InlineData("Tug")]
    [InlineData("Speedboat")]
    [InlineData("Submarine")]
    public void Measure(string name)
    {
        using var file = new StreamWriter($"/tmp/look/os/m-{name}.txt");
        Open(Playhouse.Shell.GlobalSceneManager.Menu);
        ReadyBoat.Choose(name);
        GlobalSceneManagerLoad();
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        Running.Press((1800, 500));
        var t = 0f;
        while (!Finish.isFinish && t < 240)
        {
            Running.Frame();
            t += 1 / 60f;
            var b = BoatDrag.instance!;
            var near = Scenes.FindAll<ChangeBoatSpeed>().Any(z => MathF.Abs(z.Transform.Position.X - b.rigid.Position.X) < 20);
            if (near && (int)(t * 60) % 6 == 0)
                file.WriteLine($"{t:0.0} x {b.rigid.Position.X:0.0} y {b.rigid.Position.Y:0.00} a {b.rigid.Angle:0.0} vx {b.rigid.Velocity.X:0.00}{(b.onSand ? " sand" : "")} f {BoatFloat.instance!.ForceFactor}");
        }
        file.WriteLine($"END {t:0.0} {Finish.isFinish}");
    }

    private static void GlobalSceneManagerLoad() => Playhouse.Shell.GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene));
}

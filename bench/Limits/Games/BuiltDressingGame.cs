using Playhouse.Games.Dressing;

namespace Bench.Limits;

/// <summary>
/// The frame in which the dressing game's scene is built on a second visit, with four heroes, their photo copies and all clothes.
/// </summary>
internal sealed class BuiltDressingGame : ILimit
{
    public string Name => "building the dressing game's scene";
    public double Max => 150;
    public string Unit => "ms";

    public double Measure()
    {
        using var stage = new DressingStage();
        stage.Play(1);
        var first = ScenesManagerDressing.instance;
        stage.LongestFrame = 0;
        stage.JumpTo("DressingGame");
        while (ScenesManagerDressing.instance == first)
            stage.Frame();
        return stage.LongestFrame;
    }
}

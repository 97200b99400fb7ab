using Playhouse.Games.Boats;
using Playhouse.Shell;

namespace Bench.Limits;

/// <summary>The longest frame behind the loading screen of a second trip, in which sand, islands, things and animals are made.</summary>
internal sealed class MadeRoute : ILimit
{
    public string Name => "making the way from port to port";
    public double Max => 300;
    public string Unit => "ms";

    public double Measure()
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene);
        sea.SetOut();
        var first = IslandsPositionsAndSizes.instance;
        sea.LongestFrame = 0;
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene));
        sea.PlayUntil(() => IslandsPositionsAndSizes.instance is { IslandsInfo.Count: > 0 } next && next != first, seconds: 600);
        return sea.LongestFrame;
    }
}

using Playhouse.Games.MagicSchool;

namespace Bench.Limits;

/// <summary>The panel opens full of elements, one of which is new. That it was seen is saved.</summary>
internal sealed class OpenedPanel : ILimit
{
    public string Name => "the longest frame while the school's panel opens";
    public double Max => 5;
    public string Unit => "ms";

    public double Measure()
    {
        using var hall = new SchoolHall();
        GameDataPrefs.SetElementsParticlesState("PotionsBlue", 1);
        hall.LongestFrame = 0;
        hall.MovePanel();
        return hall.LongestFrame;
    }
}

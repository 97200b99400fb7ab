using Playhouse.Games.Cooking;
using Stage;

namespace Bench.Limits;

/// <summary>The longest frame on the way into a room of the café, in which all that stands in it is made.</summary>
internal sealed class EnteredRooms : ILimit
{
    public string Name => "making a room of the café";
    public double Max => 20;
    public string Unit => "ms";
    public int Rounds => 3;

    public double Measure()
    {
        using var cafe = new CafeStage();
        cafe.Play(3);
        return CookingRoom.All.Max(room =>
        {
            cafe.LongestFrame = 0;
            cafe.Tap(room.Trolley);
            cafe.PlayUntil(() => IsSeen("Back"));
            var longest = cafe.LongestFrame;
            cafe.Back();
            cafe.PlayUntil(() => IsSeen("Home"));
            cafe.Play(0.1f);
            return longest;
        });
    }

    private static bool IsSeen(string button) => Scenes.Find(button) is { ActiveInTree: true };
}

using Stage;

namespace Director;

/// <summary>Does exactly what the hand shows, at once or after hesitating, and nothing else.</summary>
internal sealed class Follower(Driver driver, int seed = 1) : Child(driver, seed)
{
    private const float LongestHesitation = 3;

    protected override bool Act()
    {
        if (Watch.Shown == null)
            return false;
        if (Luck.Next(2) == 0)
            Wait(Luck.NextSingle() * LongestHesitation);
        foreach (var (i, press) in Watch.Shown!.ToArray().Index())
        {
            if (i > 0)
                Driver.Play(0.4f);
            // The thing may have gone on, and the hand with it.
            Do(i == 0 && press is { IsDrag: false, Seconds: < 1 } && Watch.Hand is { } hand ? Press.At(hand.Tip) : press);
        }
        Rest();
        return true;
    }
}

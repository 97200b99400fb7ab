namespace Bookmaker;

/// <summary>How a drawing stands at a moment of a clip. Parts that it doesn't name stand as they are drawn.</summary>
internal sealed record KeyPose(float Seconds, Bend[] Bends)
{
    public Bend Of(string part) => Bends.FirstOrDefault(bend => bend.Part == part) is { Part: not null } bend ? bend : Bend.Rest;
}

namespace Playhouse.Games.MagicSchool;

/// <summary>A sky's colors, from its top down.</summary>
public sealed record SkyColorGradient(Color colorTop, Color colorMidTop, Color colorMidBot, Color colorBot)
{
    public SkyColorGradient() : this(Color.Black, Color.Black, Color.Black, Color.Black) { }
}

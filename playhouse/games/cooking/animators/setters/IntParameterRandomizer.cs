namespace Playhouse.Games.Cooking;

/// <summary>Draws among as many choices as a parameter's value says.</summary>
internal static class IntParameterRandomizer
{
    public static int Draw(this IntParameter parameter) => Chance.Range(0, parameter.Value);

    /// <summary>Draws a value other than the previous one. If there is only one, that is drawn.</summary>
    public static int DrawOtherThan(this IntParameter parameter, int previous)
    {
        var index = parameter.Draw();
        while (index == previous && parameter.Value > 1)
            index = parameter.Draw();
        return index;
    }
}

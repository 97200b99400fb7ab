namespace Playhouse.Games.Cooking;

/// <summary>Draws among as many choices as a parameter's value says.</summary>
internal static class IntParameterRandomizer
{
    public static int Draw(this IntParameter parameter) => Chance.Range(0, parameter.Value);

    /// <summary>With a single choice there is no other.</summary>
    public static int DrawOtherThan(this IntParameter parameter, int previous)
    {
        var index = parameter.Draw();
        while (index == previous && parameter.Value > 1)
            index = parameter.Draw();
        return index;
    }
}

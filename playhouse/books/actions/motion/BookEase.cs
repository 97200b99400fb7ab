using Playhouse.Gameplay;

namespace Playhouse.Books;

internal static class BookEase
{
    /// <summary>Reads "ease_type" and "ease_function", such as "easeOut" and "Power2". What makes no ease is even.</summary>
    public static TweenUI.EaseType GetEase(this Table data)
    {
        var function = data["ease_function"] switch
        {
            "Power1" => "Quad",
            "Power2" => "Cubic",
            "Power3" => "Quart",
            "Power4" => "Quint",
            var other => other as string,
        };
        return Enum.TryParse<TweenUI.EaseType>($"{data["ease_type"]}{function}", out var ease) ? ease : TweenUI.EaseType.linear;
    }
}

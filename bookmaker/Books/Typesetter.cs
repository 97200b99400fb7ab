namespace Bookmaker;

/// <summary>Sets words as a picture, in calm lines.</summary>
internal static class Typesetter
{
    public static SetText Set(string[] words, TextBox box) => throw new NotImplementedException();
}

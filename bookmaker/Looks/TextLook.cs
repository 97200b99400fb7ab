namespace Bookmaker;

/// <summary>Words that light up.</summary>
internal sealed record TextLook(InEachLanguage<SetText> Text) : Look;

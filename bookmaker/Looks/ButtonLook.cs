/*
 * Carries what a button shows, by language.
 */
namespace Bookmaker;

/// <summary>
/// Active may be null, unlike Normal, so check before reading it.
/// </summary>
internal sealed record ButtonLook(InEachLanguage<Shape> Normal, InEachLanguage<Shape>? Active, Does Does, bool IsAnchored) : Look;

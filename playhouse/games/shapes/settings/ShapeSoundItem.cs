/*
 * Holds one language's clip, which may be null even where the language is listed.
 */
namespace Playhouse.Games.Shapes;

public sealed record ShapeSoundItem(string LangId, SoundClip? Clip);

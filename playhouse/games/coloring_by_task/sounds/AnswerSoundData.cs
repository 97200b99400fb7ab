using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How a value is spoken.</summary>
/// <param name="SoundName">The value as a paint shows it.</param>
internal readonly record struct AnswerSoundData(string SoundName, ISoundIdentifier SoundIdentifier);

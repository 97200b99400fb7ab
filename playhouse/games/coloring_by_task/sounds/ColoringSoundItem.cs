using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The sound of a picture, or of a way to play.</summary>
/// <param name="SelectedPaint">Index of the picture, or of the way to play.</param>
internal sealed record ColoringSoundItem(int SelectedPaint, ISoundIdentifier SoundIdentifier);

using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The sound of a picture, or of a way to play.</summary>
/// <param name="SelectedPaint">Its index.</param>
internal sealed record ColoringSoundItem(int SelectedPaint, ISoundIdentifier SoundIdentifier);

namespace Playhouse.Games.AnimalMixing;

/// <param name="sizeCount">How many copies are made at the start.</param>
internal sealed record Pool(string tag, Template poolObject, int sizeCount);

namespace Stage;

/// <summary>One line of a <see cref="Clip"/>: what a part does, or what is called when.</summary>
public abstract class ClipItem : ICopiedByReference;

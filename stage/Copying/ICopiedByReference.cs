namespace Stage;

/// <summary>Marks a plain class whose objects are services: copies of a component refer to the same one.</summary>
public interface ICopiedByReference;

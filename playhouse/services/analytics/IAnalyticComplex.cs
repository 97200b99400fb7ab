namespace Playhouse.Services;

/// <summary>A complete sender: it gets all that the compositor is told.</summary>
public interface IAnalyticComplex : ISender, ISetProperty;

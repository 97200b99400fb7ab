using System.Runtime.CompilerServices;

[assembly: InternalsVisibleTo("Playhouse.Tests")]

/*
 * Creates a directory of its own under the system's temporary folder, and deletes it with all its
 * contents on Dispose.
 */
namespace Tests;

class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("tests-").FullName;

    public virtual void Dispose() => Directory.Delete(Path, recursive: true);
}

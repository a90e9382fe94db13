/*
 * Creates an empty folder with a unique name and deletes it with all its content on disposal.
 */
namespace Engine.Tests;

sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("engine-tests-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}

using System.Collections;
using Game;

namespace varnholt.storage;

/// <summary>One of the title's built-in data files.</summary>
public interface DataModel
{
    string getVersion();
    void update(IDictionary newData, int version);
    void forceClean(IDictionary? newData, int version);
    IDictionary? getPersistentData();
    void PostPlayerCreation(Player player);
}

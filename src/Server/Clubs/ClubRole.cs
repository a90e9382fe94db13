/*
 * Stored as numbers and sorted by rank, so order and values matter.
 */
namespace Server;

public enum ClubRole { Member, CoLeader, Leader }
